/*
 * Decides whether an achievement may lead to a request for a review and passes it to the review
 * service. RequestReview asks IsDisabled, which checks the launch settings, the time since the
 * last request and the list of achievements used. The date and the list are kept in the settings,
 * so both limits outlast a restart.
 */
using Pellox.Outside;

namespace Pellox.Common;

/// <summary>Asks for a rating after an achievement: once for each, and at most once a day.</summary>
public sealed class StoreReviewManager : Component
{
    static readonly TimeSpan ShowSpan = TimeSpan.FromDays(1);

    public enum ShowType { None = 1, ClearedStage30 = 2, CharacterRankB2 = 3 }

    public DateTimeOffset LastShowDateAt
    {
        get => ServerDateTime.ParseOrDefault(Settings.GetString(PlayerPrefsKeys.LastReviewDate));
        set => Settings.SetString(PlayerPrefsKeys.LastReviewDate, value.ToString());
    }

    public void RequestReview(ShowType showType)
    {
        // This check also records the achievement, so it must be made only once for each request.
        if (IsDisabled(showType))
            return;
        // Stored before the outcome is known: a prompt that fails uses up the day as well.
        LastShowDateAt = ServerDateTime.Now;
        var prompt = OutsideServices.Reviews.Prompt();
        prompt.WhenDone(() =>
        {
            if (prompt.Error is { } error)
                Log.Warning($"The store did not ask for a review: {error.Message}");
        });
    }

    /// <summary>An achievement that is let through counts as used from then on.</summary>
    public bool IsDisabled(ShowType showType)
    {
        if (LaunchInformation.IsDisabledReview)
            return true;
        // Comes before the list is touched, so an achievement blocked by the day's limit is not
        // used up and can ask another time.
        if (ServerDateTime.Now - LastShowDateAt < ShowSpan)
        {
            Log.Info($"Block! StoreReviewManager. LastShowDate:{LastShowDateAt}, Span:{ShowSpan}\n");
            return true;
        }
        // None is held to the daily limit alone and is never entered in the list.
        if (showType <= ShowType.None)
            return false;
        var shown = StoredLists.Read<int>(PlayerPrefsKeys.ReviewShowIds);
        if (shown.Contains((int)showType))
        {
            Log.Info($"{showType} => 1回表示済み");
            return true;
        }
        StoredLists.Write<int>(PlayerPrefsKeys.ReviewShowIds, [.. shown, (int)showType]);
        return false;
    }

    protected override void OnCreated() => Node.SurviveSceneLoads();
}
