namespace Korvane.Common.Information;

public static class InformationUtility
{
    const string OnTop = "@+";

    /// <summary>Follows a link of an announcement: out to the browser, or to a place in the game.</summary>
    public static void OnLink(Component sender, string url)
    {
        if (url.Split(':') is ["http" or "https" or "mailto", _, ..])
        {
            Browser.OpenUrl(url);
            return;
        }
        var viewNames = url.Split('/').Select(segment => segment.Split('@')[0]).Where(name => name != "");
        if (!viewNames.Any() || !viewNames.All(Index.Entries.ContainsKey))
        {
            Log.Warning($"An announcement links to {url}, which leads nowhere.");
            return;
        }
        // The Gazette is everybody's, and the events are not.
        if (viewNames.Contains("TownGameEventTop") && GameMode.raid.IsLocked())
        {
            sender.ShowLocalizationFormatToast("UnlockedPlayerRankFormat", PlayerRankBonusType.unlock_raid.GetTargetRank());
            return;
        }
        ViewDirector.Current.Go(url);
        if (!url.Contains(OnTop, StringComparison.Ordinal))
            Broker.Default.Publish(new ForceSwitchGlobalMenuMessage(IsOpen: false, IsHome: false));
        Broker.Default.Publish(new OpenBattleListMessage(IsOpen: false));
        Broker.Default.Publish(new OpenPreparationListMessage(IsOpen: false));
    }
}
