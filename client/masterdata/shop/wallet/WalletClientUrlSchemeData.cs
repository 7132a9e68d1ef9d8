/*
 * Describes a wallet app by its type, URL scheme, shown name and wallet id.
 */
namespace MasterData;

/// <summary>One wallet app offered when the player connects a wallet.</summary>
public sealed partial class WalletClientUrlSchemeData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///blockchain/wallet_client.xlsx#URLスキーム";

    public int Id { get; } = row.Int();
    public WalletClientType WalletClientType { get; } = row.Enum<WalletClientType>();
    /// <summary>
    /// Read as a plain string and returned as stored, while Name below keeps a text key and looks
    /// up the text on each read.
    /// </summary>
    public string UrlScheme { get; } = row.String();
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    public string WalletId { get; } = row.String();

    string IMasterData.TableName => TableName;
}
