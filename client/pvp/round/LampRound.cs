namespace Korvane.Town.MultiPvp;

/// <summary>What all screens of the Lamp Round ask.</summary>
public static class LampRound
{
    public const string MapViewName = "TownMultiPvpMap";

    public static MultiPvpEntity Round => EntityRepository.Get<MultiPvpEntity>();

    /// <summary>Empty until the menu's request has been answered.</summary>
    public static MultiPvpMapInformation Map => Round.MapInformation ?? new();

    public static MultiPvpOverviewEntry Entry => Round.Overview.current_multi_pvp_entry;
    public static bool IsPlaying => Entry.IsCurrentInBattle && Round.IsInBattlePhase;
    public static MultiPvpSiteData[] Sites => MasterDataManager.Current.MultiPvpSite.AllWith(site => site.MapId, Round.MapId);

    public static MultiPvpSiteData? Site(int siteId) => MasterDataManager.Current.MultiPvpSite.FirstOrDefaultWithErrorLog(siteId);

    /// <summary>0 for a lamp that the player has not seen.</summary>
    public static int LevelOf(int siteId) => Map.GetReferableSite(siteId)?.site_level ?? 0;

    public static MultiPvpSiteLevelData? RulesOf(int siteId) =>
        MasterDataManager.Current.MultiPvpSiteLevel.FirstWith(row => row.Level, LevelOf(siteId));

    public static MultiPvpNpcSettingData? Strays(int npcSettingId) =>
        npcSettingId == 0 ? null : MasterDataManager.Current.MultiPvpNpcSetting.FirstOrDefaultWithErrorLog(npcSettingId);

    /// <summary>The player's own teams at a lamp, on guard or on their way, and how many there may be.</summary>
    public static (int Count, int Most) TeamsAt(int siteId) => Map.IsOwnerSite(siteId)
        ? (Map.GetDefenseCount(siteId), MultiPvpSettingType.max_defense_deck_count_per_site.ToValue())
        : (Map.GetEntryCountMySelf(siteId), MultiPvpSettingType.max_site_entry_count_per_site.ToValue());

    /// <summary>Fills a text that takes minutes and seconds.</summary>
    public static void ShowClock(this Text text, TimeSpan left) => text.FormatLive((int)left.TotalMinutes, left.Seconds);

    public static void ForceUpdate() => TownBroker.Current.Publish(new ForceRequestMapUpdateMessage());

    public static void ReturnToMap(Properties? answer = null) => ViewDirector.Current.StartRoutine(PopToMap(answer));

    /// <summary>Opens the choice of a team for a lamp, or says that nobody walks at this hour.</summary>
    public static void OpenTeamSelect(this Component owner, TownMultiPvpTeamSelectLayerProperties lamp)
    {
        if (IsPlaying)
            ViewDirector.Current.Push("TownMultiPvpTeamSelect", lamp);
        else if (ErrorNameType.KorvaneMultiPvpUnavailableTimeError.ToErrorData() is { } error)
            owner.ShowToast(error.Message);
    }

    public static void PlayBgm() => ComponentLocator.Get<BgmSwitcher>().SetupBgmForFileName(IsPlaying ? "arena" : "night");

    // A lost lamp may be noticed twice, and a second pop during the first would go past the map.
    static IEnumerator PopToMap(Properties? answer)
    {
        var director = ViewDirector.Current;
        while (!director.IsIdle)
            yield return null;
        if (director.TopView?.Name != MapViewName)
            director.PopTo(MapViewName, properties: answer);
    }
}
