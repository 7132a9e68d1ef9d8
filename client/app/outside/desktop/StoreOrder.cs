using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Pellox.Outside;

/// <summary>An order of the stand-in store, as it keeps and signs it.</summary>
/// <param name="PaidAt">Lies ahead while the payment is pending.</param>
public sealed record StoreOrder(string OrderId, string ProductId, string AccountId, DateTimeOffset PaidAt)
{
    /// <summary>None unless the store has signed exactly this.</summary>
    public static StoreOrder? Verify(string signedData, string signature) =>
        CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(SignatureOf(signedData)), Encoding.UTF8.GetBytes(signature))
            ? JsonSerializer.Deserialize<StoreOrder>(signedData)
            : null;

    public PurchaseData Sign()
    {
        var data = JsonSerializer.Serialize(this);
        return new(OrderId, ProductId, data, SignatureOf(data));
    }

    static string SignatureOf(string data) =>
        Convert.ToBase64String(HMACSHA256.HashData(WireSettings.StoreKey, Encoding.UTF8.GetBytes(data)));
}
