/*
 * Supplies what the wallet service starts with and builds the addresses that lead to wallets.
 * Connector combines deployment variables with the wallets of the master data and can delete the
 * stored session; WalletConnectURL makes the link into one wallet's app, and WalletUrlUtility the
 * addresses of the web pages. Master data, environment and language are read at each call, so a
 * change shows in the next result.
 */
using Pellox.Outside;

namespace Korvane.Town.Wallet;

/// <summary>What the wallet service is told, and where it keeps its sessions.</summary>
public static class Connector
{
    const string Chain = "Polygon";

    public static string SessionFolder => DataFolder.PathOf(".wc");

    static WalletClientUrlSchemeData[] Wallets => MasterDataManager.Current.WalletClientUrlScheme;

    public static WalletSdkConfig GetWalletSdkConfig() => new(
        Deployment.Variable("WALLET_PROJECT_ID", new string('0', 32)),
        Deployment.Variable("WALLET_APP_NAME", "Korvane"),
        Deployment.Variable("WALLET_APP_DESCRIPTION", "A harbour town and its travelling troupes."),
        Deployment.OfficialSiteUrl,
        Deployment.Variable("WALLET_ICON_URL", $"{Deployment.OfficialSiteUrl}/icon.png"),
        $"{Environment.MyUrlScheme}://",
        ToWalletIds(WalletClientType.None),
        [Chain]);

    /// <summary>All of them for None.</summary>
    public static string[] ToWalletIds(WalletClientType type) =>
        [.. Wallets.Where(row => type == WalletClientType.None || row.WalletClientType == type).Select(row => row.WalletId)];

    /// <summary>
    /// Null if no row has the type. Connect passes the result on to OpenDialog as it is.
    /// </summary>
    public static string? WalletClientTypeToWalletId(WalletClientType type) =>
        Wallets.FirstWith(row => row.WalletClientType, type)?.WalletId;

    public static void DeleteSessionData()
    {
        // Deleting a folder that does not exist would throw, and having no session yet is an
        // ordinary case.
        if (!Directory.Exists(SessionFolder))
            return;
        // File failures are logged and go no further, so the caller is not told that the session
        // is still there. Other exceptions pass through.
        try
        {
            Directory.Delete(SessionFolder, recursive: true);
            Log.Info("セッションデータを削除しました");
        }
        catch (Exception exception) when (SafeFile.IsFailure(exception))
        {
            Log.Warning($"The wallet's session could not be deleted: {exception.Message}");
        }
    }
}

/// <summary>
/// The request is escaped because it has separators of its own: wc:1?x=2 becomes wc%3A1%3Fx%3D2 and
/// stays one parameter. If the type has no row, or its scheme is empty, the bare request is
/// returned.
/// </summary>
public static class WalletConnectURL
{
    /// <summary>The address that opens a wallet's app with a request to connect.</summary>
    public static string GetUrl(string uri, WalletClientType connectType) =>
        MasterDataManager.Current.WalletClientUrlScheme.FirstWith(row => row.WalletClientType, connectType) is { UrlScheme: not "" } wallet
            ? $"{wallet.UrlScheme}/wc?uri={Uri.EscapeDataString(uri)}"
            : uri;
}

public static class WalletUrlUtility
{
    public const string WebTopPath = "/pass/api/wallet/pages", WebWalletConnectPath = $"{WebTopPath}/connect";

    static string Site => Environment.Current.WebWalletUrl + (Environment.Current.IsLocal ? Environment.WebWalletPort : "");

    public static string WebTopUrl() => $"{Site}{WebTopPath}?lang={Locale.Current.LanguageShort}";

    /// <summary>
    /// The token is escaped so that a character such as &amp; or + in it cannot change the query.
    /// </summary>
    public static string WebConnectWalletUrl(string onetimeToken) =>
        $"{Site}{WebWalletConnectPath}?token={Uri.EscapeDataString(onetimeToken)}&lang={Locale.Current.LanguageShort}";
}
