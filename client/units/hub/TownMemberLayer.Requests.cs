/*
 * Turns the answers of closed dialogs into requests for the current performer, and opens the
 * matching effect when the response comes. OnLayerResumeFrom receives the answers, while lessons
 * and equipment start from the hub's own actions. Upgrade, awakening and earn level requests share
 * the holder upgrading, which the update handler in InitializeOnce reads to leave out its redraw.
 * Equipment takes another path: Overwrite may call itself until a Best Fit finds nothing more, and
 * then shows a single difference.
 */
using Korvane.Common.Equipment;

namespace Korvane.Town.Member.Top;

// The sheets only decide; the hub sends, and then opens the show.
public sealed partial class TownMemberLayer
{
    // Meanwhile the hub keeps showing the performer as they were, so that the show is the first to tell.
    readonly Holders upgrading = new();

    /// <summary>
    /// The Pop cases need their flag to be true, so a dialog left without a yes matches no case and
    /// nothing is sent.
    /// </summary>
    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        switch (properties)
        {
            case TownMemberProperties { CurrentModel: { } wanted }:
                // The wanted model may have been built apart from the deck, as
                // TownMemberProperties.On does, so only its id is used. Find swaps it for the
                // entry of models with the real team data, and an id that is not there keeps the
                // current performer.
                Show(Find(wanted.PlayerSubUnitId) ?? Current);
                break;
            case PopTownMemberUpgradeDialogProperties { IsUpgrade: true } upgrade:
                RequestUpgrade(upgrade.ConsumeItemEntities);
                break;
            case PopTownMemberAwakenedDialogProperties { IsAwakened: true }:
                RequestAwaken();
                break;
            case PopTownMemberEarnLevelUpDialogProperties { IsDecided: true } levelUp:
                RequestEarnLevelUp(levelUp.ItemType);
                break;
        }
    }

    void RequestLessonTop() => this.Send(new UnitLessonTopRequest(), response =>
        Open("TownMemberLessonDialog", new TownMemberLessonDialogProperties { LessonSeeds = response.lesson_seeds }));

    void RequestUpgrade(ItemEntity[] consumed)
    {
        // Read before the request goes out, because the effect needs the costume that is being
        // left. A next costume must exist, since its id is part of the request.
        var before = CurrentUnit.SubUnitAvatar!;
        var request = new UnitAvatarUpgradeRequest
        {
            player_sub_unit_id = CurrentUnit.id, avatar_id = before.GetNextSubUnitAvatar()!.Id, consume_item_list = consumed,
        };
        // The effect waits for the callback of DownloadIfNeeded, so it does not open straight from
        // the response.
        this.Send(request, response => ComponentLocator.Get<DownloadSpotView>().DownloadIfNeeded(response.updated_items, () =>
                Open("TownMemberUpgradeEffect", new TownMemberUpgradeEffectProperties { BeforeSubUnitAvatarId = before.Id })))
            .Holding(upgrading.Hold(this));
    }

    void RequestAwaken()
    {
        // The request carries all the oshi that the player holds, not the cost of the awakening.
        var (id, held) = (CurrentUnit.id, new ItemEntity { type = (int)ItemType.oshi, quantity = ItemType.oshi.ToPossession() });
        if (CurrentUnit.Unit is { IsLiteAwaken: true })
            this.Send(new UnitLiteAwakenRequest { player_sub_unit_id = id, current_item_info = held }, Celebrate)
                .Holding(upgrading.Hold(this));
        else
            this.Send(new UnitAwakenRequest { player_sub_unit_id = id, current_item_info = held }, Celebrate).Holding(upgrading.Hold(this));

        // The object parameter lets one method take the response of either request, as neither
        // response is read.
        void Celebrate(object _) => Open<TownMemberAwakenedEffectProperties>("TownMemberAwakenedEffect");
    }

    void RequestEarnLevelUp(ItemType itemType)
    {
        // Earn levels live in an entity of their own, looked up by the same id. Without an entry
        // there, or at the last level, nothing is sent.
        var earnUnit = EntityRepository.Get<PlayerProduceEarnEntity>().GetSubUnit(CurrentUnit.id);
        if (earnUnit is not { EarnLevel.NextEarnLevel: { } next })
            return;
        var request = new UnitEarnLevelEnhanceRequest
        {
            player_sub_unit_id = earnUnit.id,
            current_earn_level = earnUnit.earn_level,
            use_item = new() { type = (int)itemType, quantity = next.CostIn(itemType) },
        };
        this.Send(request, _ => Open<TownMemberEarnLevelUpEffectProperties>("TownMemberEarnLevelUpEffect")).Holding(upgrading.Hold(this));
    }

    void RequestOverwrite(bool isAutoSet)
    {
        // Taking off pairs each slot that holds unlocked equipment with the empty id. Empty slots
        // fail the pattern as well as locked ones, so they are not sent.
        var changes = isAutoSet
            ? BestFit()
            : [.. Current.Equipments.Where(slot => slot.Equipment is { IsLocked: false })
                .Select(slot => (slot.Index, EquipmentConstants.EmptyEquipmentPlayerId))];
        if (changes is [])
            this.ShowLocalizedToast(isAutoSet ? "hub.fit.none" : "hub.off.none");
        else
            Overwrite(changes, isAutoSet, CurrentUnit);
    }

    (int Index, int PlayerEquipmentId)[] BestFit() =>
        new EquipmentAutoSelectionAllModel(Current.Equipments, CurrentUnit.character.unit_id).Select();

    /// <param name="before">The performer as they were at the click: all steps of a Best Fit are shown as one change.</param>
    void Overwrite((int Index, int PlayerEquipmentId)[] changes, bool isAutoSet, UnitPlayerSubUnit before)
    {
        var request = new UnitEquipmentOverwriteRequest
        {
            player_sub_unit_id = before.id,
            is_inheritance = true,
            equipped_equipments = [.. changes.Select(change =>
                new EquipmentEquippedEquipment { equipped_index = change.Index, equipped_player_equipment_id = change.PlayerEquipmentId })],
            IsShownBySender = true,
        };
        this.Send(request, _ =>
        {
            // Best Fit is worked out again after each response. If the first round changes three
            // slots and this look finds one more, that one is sent too, and only a look that finds
            // none goes on to the sound and the box. Taking off needs one round.
            if (isAutoSet && BestFit() is [_, ..] better)
            {
                Overwrite(better, isAutoSet, before);
                return;
            }
            SeType.EquipmentAttaching.Play();
            ShowChange();
        }, onGivenUp: ShowChange);

        // Also runs when a request is given up, because earlier rounds may have changed the
        // performer already. CurrentUnit is read at this moment, not at the click.
        void ShowChange() => new UnitUpdateDifference(before, CurrentUnit).ShowParameterBox();
    }
}
