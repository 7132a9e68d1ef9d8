/*
 * Runs the notices after the cards as one routine, which ShowResultUI starts unless hasNotified is
 * set. Each step waits for the one before it: a free look at the cards, the newcomers, the
 * conversion dialog, then the refund or bonus dialog. Refresh stops the routine and clears the
 * flag for the next draw.
 */
using Korvane.Common;
using Korvane.Town.Gacha.Result;

namespace Korvane.Town.Gacha;

// What follows the cards, one after the other: newcomers, what was converted, and what came besides.
public sealed partial class TownGachaResultLayer
{
    public GachaCoinBackEffect gachaCoinBackEffect = null!;

    Routine notifying = Routine.Ended;
    bool hasNotified;

    IEnumerator Notify(ResultModel result, float afterSeconds)
    {
        // Set before the first wait, so that showing the result again meanwhile starts no second
        // round.
        hasNotified = true;
        if (afterSeconds > 0)
        {
            // Taps are blocked for the pause only; the block is released before any notice opens.
            using (this.BlockTaps())
                yield return Wait.Seconds(afterSeconds);
        }
        var newcomers = result.Rewards.Where(reward => reward is { IsSpecial: true, Item.Type: ItemType.sub_unit_fragment });
        yield return LetNewcomersIn([.. newcomers.Select(reward => reward.Item.Id)]);
        if (result.ConvertedItemList is [_, ..])
        {
            ViewDirector.Push("CommonItemConvertDialog",
                new CommonItemConvertDialogProperties { ConvertResults = result.ConvertedItemList });
            yield return UntilOnTop();
        }
        // The coin effect takes exactly one bonus item. Two or more go to the dialog, even for
        // this kind of gacha.
        if (result is { DetailModel: DuplicationGachaDetailModel, BonusItems: [var refund] })
            gachaCoinBackEffect.Play(refund);
        else if (result.BonusItems is [_, ..])
            PushBonusConfirmDialog();
    }

    /// <summary>
    /// Also called by the confirm button, so it reads the current ResultModel, which must be set.
    /// </summary>
    void PushBonusConfirmDialog() => ViewDirector.Push("CommonGetRewardDialog", new CommonGetRewardDialogProperties
    {
        Contents = [.. ResultModel!.BonusItems.Select(item => new CommonItemListContent(item.ItemType, item.id, item.quantity))],
        TitleLocalization = "gacha.left",
        IsHideContentsText = true,
    });
}
