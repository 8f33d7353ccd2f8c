/*
 * Runs AES-256-CBC and Base64 through OpenSSL's EVP calls. Both directions of the cipher share
 * runAes, which differs only by its flag, and OpenSSL's refusals become exceptions. Nothing is
 * kept between calls.
 */
#include "data/save/Aes.h"

#include <openssl/evp.h>

#include <memory>
#include <stdexcept>

namespace {

constexpr bool encrypts = true;
constexpr bool decrypts = false;

std::string runAes(std::string_view input, const AesKey& key, const AesStart& start, bool direction) {
    std::unique_ptr<EVP_CIPHER_CTX, decltype(&EVP_CIPHER_CTX_free)> aes(EVP_CIPHER_CTX_new(), EVP_CIPHER_CTX_free);
    // The padding adds 1 to 16 bytes, so 16 bytes of text become 32: one block more than the input
    // is always enough.
    std::string output(input.size() + start.size(), '\0');
    auto to = reinterpret_cast<unsigned char*>(output.data());
    auto from = reinterpret_cast<const unsigned char*>(input.data());
    int length = 0;
    int rest = 0;
    // When decrypting, the final call checks the padding; that is where a wrong key usually shows.
    if (!EVP_CipherInit_ex(aes.get(), EVP_aes_256_cbc(), nullptr, key.data(), start.data(), direction) ||
        !EVP_CipherUpdate(aes.get(), to, &length, from, static_cast<int>(input.size())) ||
        !EVP_CipherFinal_ex(aes.get(), to + length, &rest))
        throw std::runtime_error("the key does not fit");
    output.resize(length + rest);
    return output;
}

}  // namespace

std::string encryptAes(std::string_view text, const AesKey& key, const AesStart& start) {
    return runAes(text, key, start, encrypts);
}

std::string decryptAes(std::string_view bytes, const AesKey& key, const AesStart& start) {
    return runAes(bytes, key, start, decrypts);
}

std::string toBase64(std::string_view bytes) {
    // Four characters for every three bytes begun, and one for the zero that OpenSSL appends: 4
    // bytes need 8 + 1. The resize below drops that zero.
    std::string text((bytes.size() + 2) / 3 * 4 + 1, '\0');
    auto from = reinterpret_cast<const unsigned char*>(bytes.data());
    text.resize(EVP_EncodeBlock(reinterpret_cast<unsigned char*>(text.data()), from, static_cast<int>(bytes.size())));
    return text;
}

std::string fromBase64(std::string_view text) {
    std::unique_ptr<EVP_ENCODE_CTX, decltype(&EVP_ENCODE_CTX_free)> decoder(EVP_ENCODE_CTX_new(), EVP_ENCODE_CTX_free);
    std::string bytes(text.size() / 4 * 3 + 3, '\0');
    auto to = reinterpret_cast<unsigned char*>(bytes.data());
    auto from = reinterpret_cast<const unsigned char*>(text.data());
    int length = 0;
    int rest = 0;
    EVP_DecodeInit(decoder.get());
    // Only a negative result is an error; 0 from the update just means that the data has ended.
    if (EVP_DecodeUpdate(decoder.get(), to, &length, from, static_cast<int>(text.size())) < 0 ||
        EVP_DecodeFinal(decoder.get(), to + length, &rest) < 0)
        throw std::runtime_error("not Base64");
    bytes.resize(length + rest);
    return bytes;
}
