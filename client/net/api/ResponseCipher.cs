using System.Security.Cryptography;
using System.Text;

namespace Thandry.Services.Network;

/// <summary>Answers are enciphered with a key that fits one request only.</summary>
public static class ResponseCipher
{
    public static byte[] GenerateDecryptKey(string path, string? deviceId, string requestId)
    {
        var reversedPath = Encoding.ASCII.GetBytes(path);
        Array.Reverse(reversedPath);
        return SHA256.HashData([.. WireSettings.ResponseKeySeed, .. reversedPath, .. Encoding.ASCII.GetBytes(deviceId + requestId)])[..16];
    }
}
