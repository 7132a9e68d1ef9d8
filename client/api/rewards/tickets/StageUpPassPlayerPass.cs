/*
 * Ties a held pass to its master data and parses its expiry on each read from the text the server
 * sent.
 */
namespace Korvane.Network.Apis;

/// <summary>A pass that the player holds.</summary>
public partial class StageUpPassPlayerPass
{
    /// <summary>
    /// A found entry is kept; a failed lookup stays null, so the next read searches again.
    /// </summary>
    public StageUpPassData? StageUpPass => field ??= MasterDataManager.Current.StageUpPass.FirstOrDefaultWithErrorLog(pass_id);
    public DateTimeOffset ExpireAt => ServerDateTime.ParseOrDefault(expire_at);

    public void UpdateExpireAt(string expireAt)
    {
        // Text that does not parse is ignored, so the earlier expiry stays.
        if (!ServerDateTime.ParseOrDefault(expireAt).IsDefault())
            expire_at = expireAt;
    }
}
