/*
 * Stores what players decide about themselves, and tells whether an advertisement reward is
 * running. The handlers write to the Player properties declared at the end, and SignInHandlers
 * reads them: AskedForDeletion bars the sign-in, and Birthdate is reported as registered or not.
 */
namespace Korvane.Services;

static class PreferenceHandlers
{
    public static PushNotificationSettingEditResponse EditNotifications(PushNotificationSettingEditRequest request, Call call)
    {
        call.Player.Notifications = new(request.enable_notifications, request.push_notification_settings);
        return new();
    }

    /// <summary>The first date stands, since it sets what a minor may spend.</summary>
    public static BirthdateRegisterResponse RegisterBirthdate(BirthdateRegisterRequest request, Call call)
    {
        var today = DateOnly.FromDateTime(call.Now.Date);
        // Parsing rejects days that the calendar lacks, such as 2023-2-30. Today still passes as a
        // birth date.
        if (!DateOnly.TryParseExact($"{request.year}-{request.month}-{request.day}", "yyyy-M-d", out var given) || given > today)
            throw Refusal.Impossible("That is no birth date.");
        var birthdate = call.Player.Birthdate ?? given;
        call.Player.Birthdate = birthdate;
        var years = today.Year - birthdate.Year;
        // The difference in years is one too many while this year's birthday is ahead. Born on
        // 2010-08-20 and asked on 2024-05-01, years is 14, but that birthday is later than today,
        // so the age is 13.
        return new() { age = birthdate.AddYears(years) > today ? years - 1 : years };
    }

    public static PlayerUnsignedDeleteRequestResponse AskForDeletion(PlayerUnsignedDeleteRequestRequest request, Call call)
    {
        // Marks the account's players in all worlds, not just the one that is calling.
        foreach (var player in call.Game.Players.Where(player => player.AccountId == call.AccountId))
            player.AskedForDeletion = true;
        return new();
    }

    public static AdvertisementCheckResponse CheckAdvertisement(AdvertisementCheckRequest request, Call call) =>
        Tables.AdvertisementReward.Any(row => call.Now.IsWithin(row.StartAt, row.EndAt))
            ? new()
            : throw new Refusal("Korvane.Advertisement.DisallowedError");
}

public sealed record NotificationChoices(bool IsEnabled, PushNotificationSetting[] Kinds);

public sealed partial class Player
{
    public NotificationChoices Notifications { get; set; } = new(true, []);
    public DateOnly? Birthdate { get; set; }
    public bool AskedForDeletion { get; set; }
}
