/*
 * Compares the banner's StartAt and EndAt with the server clock.
 */
namespace MasterData;

public sealed partial class RaidBossGachaData
{
    public bool IsValid => ServerDateTime.IsValidWith(StartAt, EndAt);
}
