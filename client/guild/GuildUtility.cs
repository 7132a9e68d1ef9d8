namespace Korvane.Town.Guild;

public static class GuildUtility
{
    /// <summary>The Guild Button.</summary>
    public const int MedalId = 320;

    /// <summary>The guild exp of a roll call, for each level of each tree.</summary>
    public const int RollCallExpPerLevel = 10;

    public const string GuildJoinDialogView = "GuildJoinDialogView";
    public const string GuildPurgedView = "GuildPurgedView";

    public static GuildEntity MyGuild => EntityRepository.Get<GuildEntity>();

    /// <summary>What the badges count: none for somebody whose role has no say in it.</summary>
    public static int KnocksToAnswer => MyGuild.IsEnableJoinRequestBadge ? MyGuild.JoinRequestCount : 0;

    public static string GetPresenceText(int least) => LocalizationText.Format(least > 0 ? "guild.terms.least" : "guild.terms.any", least);

    public static string GetRequiredLeaderConsentLocalizationKey(bool isRequired) =>
        isRequired ? "RequiredLeaderConsent" : "NotRequiredLeaderConsent";

    public static string? GetInteractPolicyText(int id) =>
        id == 0 ? LocalizationText.Get("NotSet") : MasterDataManager.Current.GuildInteractionPolicy.FirstOrDefaultWithErrorLog(id)?.Text;

    public static string? GetGuildRaidPolicyText(int id) =>
        id == 0 ? LocalizationText.Get("NotSet") : MasterDataManager.Current.GuildRaidPolicy.FirstOrDefaultWithErrorLog(id)?.Text;

    public static void OpenView(string viewName, Properties? properties = null) =>
        ViewDirector.Current.Push(viewName, properties);

    /// <summary>Opens a dialog that only tells. Its closing is known by the view name.</summary>
    public static void Tell(string title, string message, string? viewName) => OpenView("CommonDialog", new CommonDialogProperties
    {
        ViewName = viewName, Title = title, Message = message, BackButton = LocalizationText.Get("dialog_button_close"), Icon = "guild",
    });

    public static void TellOfJoining(string guildName, bool hasJoined) => Tell(
        LocalizationText.Get("TownGuildTopLayer-GuildJoinDialog-Title"),
        LocalizationText.Format(
            $"TownGuildTopLayer-GuildJoinDialog-Message-{(hasJoined ? "Join" : "Request")}", RichText.Escape(guildName)),
        hasJoined ? GuildJoinDialogView : null);

    /// <summary>If the error says that the player's guild is gone, forgets it and says so.</summary>
    public static bool TellIfPurged(ErrorData error, string titleKey, string messageKey)
    {
        if (error.NameType != ErrorNameType.KorvaneGuildGuildNotFoundError)
            return false;
        MyGuild.LeaveGuild();
        Tell(LocalizationText.Get(titleKey), LocalizationText.Get(messageKey), GuildPurgedView);
        return true;
    }

    /// <summary>The number in the field, which is then written back plainly. Anything else counts as 0.</summary>
    public static int ReadPresence(CommonTextField field)
    {
        var presence = int.TryParse(field.InputText, out var number) ? Math.Max(0, number) : 0;
        field.InputField.SetSilently($"{presence}");
        return presence;
    }
}
