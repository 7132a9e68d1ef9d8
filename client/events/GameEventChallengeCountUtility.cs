/*
 * Chooses how the player may get more tries at an event and opens the dialog for it.
 * PushAddCountDialog decides between tickets, coins and a toast from what the event offers and
 * what the player holds. The screen that gets an answer back can use IsAddCountAnswer to recognise
 * it.
 */
using Korvane.Common;

namespace Korvane.Town.Live.GameEvent;

/// <summary>Further tries: with tickets while the player has any, else with Sea Glass.</summary>
public static class GameEventChallengeCountUtility
{
    /// <param name="toastIfRemainingAddCount">Says so in a toast, in place of a sheet on which nothing can be had.</param>
    public static void PushAddCountDialog(GameEventRaidInfo model, bool toastIfRemainingAddCount = false)
    {
        // An event that offers no further tries opens nothing and says nothing, even when the
        // toast was asked for.
        if (model.ChallengeCountAddable is not { } offer || !offer.IsChallengeCountAddable())
            return;
        var hasTicket = offer.EnableChallengeCountAddableByItem() && offer.HasSufficientChallengeCountAddableItem();
        // Coins help only if the event takes them and some additions remain. Without a ticket and
        // with none remaining, the caller that asked for it gets the toast; any other gets the
        // coin dialog, or the ticket dialog if coins aren't taken.
        if (toastIfRemainingAddCount && !hasTicket && !(offer.EnableChallengeCountByCoin && model.HasRemainingAddCount))
            ShowChallengeCountShortenToast();
        else if (hasTicket || !offer.EnableChallengeCountByCoin)
            PushAddCountUsingItemDialog(model, offer);
        else
            PushAddCountUsingBankDialog(model);
    }

    public static void ShowChallengeCountShortenToast() =>
        ViewDirector.Current.ShowLocalizedToast("GameEventChallengeCountShortenErrorMessage");

    public static bool IsAddCountAnswer(Properties? answer) =>
        answer is PopAddCountUsingItemDialogProperties or PopAddCountUsingBankDialogProperties;

    /// <summary>
    /// Also opened without a ticket when the event doesn't take coins, and then its coin button is
    /// disabled.
    /// </summary>
    static void PushAddCountUsingItemDialog(GameEventRaidInfo model, IGameEventChallengeCountAddable offer) =>
        ViewDirector.Current.Push("CommonAddCountUsingItemDialog", new RaidAddCountUsingItemDialogProperties
        {
            DialogType = CommonAddCountUsingItemDialogLayer.DialogType.RealEvent,
            RaidId = model.raid_id,
            RaidType = model.RaidType,
            RaidMode = model.RaidMode,
            IsDisableCoinButton = !offer.EnableChallengeCountByCoin,
        });

    static void PushAddCountUsingBankDialog(GameEventRaidInfo model) =>
        ViewDirector.Current.Push("CommonAddCountUsingBankDialog", new RaidAddCountUsingBankDialogProperties
        {
            DialogType = CommonAddCountUsingBankDialogLayer.DialogType.RealEvent,
            RaidId = model.raid_id,
            RaidType = model.RaidType,
            RaidMode = model.RaidMode,
            NeededItemType = model.RaidType.ToAddingChallengeCountNeedItemType(),
        });
}
