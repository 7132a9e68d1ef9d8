/*
 * Creates players at sign-up, lets them in at sign-in and checks the names they choose. SignUp
 * makes a player only if the account has none in this world, so a repeated call just returns the
 * existing ids. SignIn can make one from a preset instead, then stores the language and
 * notification choices, answers the roll call, and describes the player and the bank. Names are
 * checked in two parts: IsReserved looks for reserved names, CheckedName for blanks, length and
 * control characters.
 */
namespace Korvane.Services;

static class SignInHandlers
{
    /// <summary>
    /// Counted in UTF-16 units after trimming, so an emoji can take two or more of the 20.
    /// </summary>
    const int LongestName = 20;

    /// <summary>Nobody may pass for those who run the game.</summary>
    static readonly string[] ReservedNames = ["admin", "moderator", "運営"];

    /// <summary>Without a name, the troupe goes by the way its Skipper came to town.</summary>
    public static PlayerSignupResponse SignUp(PlayerSignupRequest request, Call call)
    {
        if (call.Game.PlayerOf(call.AccountId, call.WorldId) is null)
        {
            // Comes before anything is made, so a world that is full or not yet released gains no
            // player.
            WorldHandlers.RequireRoom(call);
            if (IsReserved(request.name))
                throw new Refusal("Korvane.NgWord.NgWordInSignupError");

            var newcomer = FirstDay.PlayThrough(call, (LanguageType)request.language);
            if (request.name != "")
                newcomer.Name = CheckedName(request.name);
        }
        return new() { player_id = call.Player.Id, player_short_id = call.Player.ShortId, player_friend_id = call.Player.ShortId };
    }

    public static PlayerSigninResponse SignIn(PlayerSigninRequest request, Call call)
    {
        call.Services.Game.TellOfLoss();
        var language = (LanguageType)request.language;
        var account = call.Account;
        // A preset takes the place of a sign-up and is used only while the account has no player
        // in this world. It has to run before call.Player is read below.
        if (call.Services.Game.Preset is { } preset && call.Game.PlayerOf(call.AccountId, call.WorldId) is null)
        {
            var made = Presets.Create(preset, call, language);
            // Marks all tutorials of the table as finished, so that a player who knows the tips
            // has none left to do.
            if (call.Services.Game.PresetKnowsTips)
                made.TutorialIds.UnionWith(Tables.TutorialAfterSignup.Select(row => row.Id));
            account.AgreeToLatest();
        }

        var player = call.Player;
        // Refuses before the language, the notifications and the roll call are dealt with, so a
        // player who is waiting for deletion keeps them unchanged.
        if (player.AskedForDeletion)
            throw new Refusal("Korvane.Player.PlayerDeleteRequestedError");
        player.Language = language;
        // Replaces whatever EditNotifications stored earlier with the choices sent at this
        // sign-in.
        player.Notifications = new(request.enable_notifications, request.push_notification_settings);
        var response = new PlayerSigninResponse
        {
            player_short_id = player.ShortId,
            player_friend_id = player.ShortId,
            player_agreement_id = account.AgreementId,
            player_privacy_policy_id = account.PrivacyPolicyId,
            latest_agreement_id = Account.LatestAgreementId,
            latest_privacy_policy_id = Account.LatestPrivacyPolicyId,
        };
        // The order matters: during the roll call SignedInAt still holds the previous sign-in,
        // which the next line overwrites. Describe runs after both, so the response shows the new
        // time.
        LoginBonusHandlers.AnswerRollCall(call, response);
        player.SignedInAt = call.Now;
        (response.player, response.bank) = (Describe(player), BankOf(player));
        return response;
    }

    /// <summary>
    /// The reserved names are tested first. The answer carries the trimmed name, so " Mai " comes
    /// back as "Mai".
    /// </summary>
    public static PlayerUnsignedNameCheckResponse CheckName(PlayerUnsignedNameCheckRequest request, Call call) =>
        IsReserved(request.name) ? throw new Refusal("Korvane.NgWord.NgWordToastError") : new() { name = CheckedName(request.name) };

    /// <summary>For anything that the player names.</summary>
    public static string CheckedName(string name) => name.Trim() switch
    {
        "" => throw new Refusal("Korvane.InputString.WordIsBlankError"),
        var trimmed when trimmed.Length > LongestName || trimmed.Any(char.IsControl) =>
            throw new Refusal("Korvane.NgWord.DisabledWordToastError"),
        var trimmed => trimmed,
    };

    /// <summary>
    /// The whole trimmed name has to match, whatever the letter case: " Admin " is reserved,
    /// "admin2" is not.
    /// </summary>
    internal static bool IsReserved(string name) => ReservedNames.Contains(name.Trim(), StringComparer.OrdinalIgnoreCase);

    /// <summary>
    /// Reads the state as it is at the moment of the call, so changes meant for the response must
    /// be made beforehand. Money is passed on as it is, while the other quantities are narrowed to
    /// int.
    /// </summary>
    static PlayerPlayer Describe(Player player) => new()
    {
        player_id = player.Id,
        world_id = player.WorldId,
        name = player.Name,
        rank = player.Rank,
        exp = player.Exp,
        evolution_count = player.Evolutions,
        last_loggedin_at = player.SignedInAt.ToISOString(),
        is_registered_birthdate = player.Birthdate is not null,
        money = player.Quantity(ItemType.money),
        gem = (int)player.Quantity(ItemType.gem),
        legend_point = (int)player.Quantity(ItemType.legend_point),
        remake_point = (int)player.Quantity(ItemType.remake_point),
        vip_point = (int)player.Quantity(ItemType.vip_point),
        export_himetoken = new() { amount = (int)player.Quantity(ItemType.export_hime) },
        description = player.Profile.Description,
        emblem_id = player.Profile.EmblemId,
        sub_emblem_id = player.Profile.SubEmblemId,
        profile_frame_id = player.Profile.FrameId,
        profile_icon_id = player.Profile.IconId,
        profile_icon_frame_id = player.Profile.IconFrameId,
        profile_sub_unit_id = player.Profile.UnitId,
        profile_display_setting = player.Profile.Shown,
        profile_display_item = ProgressHandlers.Achievements(player),
    };

    /// <summary>
    /// Each currency is held as three separate items, free, common and paid, and reported that way
    /// without a total.
    /// </summary>
    static Bank BankOf(Player player) => new()
    {
        free_hime = (int)player.Quantity(ItemType.free_hime),
        common_hime = (int)player.Quantity(ItemType.common_hime),
        paid_hime = (int)player.Quantity(ItemType.paid_hime),
        free_oshi = (int)player.Quantity(ItemType.free_oshi),
        common_oshi = (int)player.Quantity(ItemType.common_oshi),
        paid_oshi = (int)player.Quantity(ItemType.paid_oshi),
    };
}
