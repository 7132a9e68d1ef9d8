/*
 * Opens the screens that belong to a place of a cast: the detail of its unit, or the dialog for
 * choosing one. PushUnitDialog lets ToUnitDialogProperties settle from the slot and deck who may
 * be chosen, then adds the game mode, raid and bonus settings.
 */
using Korvane.Town.Member.Top;

namespace Korvane.Town.Member.PartySelect;

public static class PartySelectExtensions
{
    /// <summary>Nothing opens for an empty place, or for somebody who has left.</summary>
    public static void PushEntityUnitDetail(this IPlayerPartySelectBatchThumbnail thumbnail)
    {
        // The unit is looked up again by its id, so a thumbnail that has outlived its unit opens
        // nothing. An empty one asks for id 0.
        if (EntityRepository.Get<PlayerUnitEntity>().GetSubUnitOrNull(thumbnail.PlayerUnit?.UniqueUnitId ?? 0) is { } unit)
            ViewDirector.Current.Push("TownPartySelectUnitDetail",
                new PartySelectUnitDetailProperties { Model = MemberTopAvatarIconModel.Alone(unit) });
    }

    /// <summary>The last of the cast cannot go to an empty place, since packing would only bring them back.</summary>
    public static TownMemberUnitDialogProperties ToUnitDialogProperties(this DeckSlot slot, BaseDeck deck) => new()
    {
        DisplayMode = slot.IsEmpty ? UnitDialogDisplayMode.Edit : UnitDialogDisplayMode.EditRemovable,
        Deck = deck,
        SelectedUnitIds = slot.IsEmpty ? [] : [slot.DeckUnit.UnitId],
        DisabledUnitIds = slot.IsEmpty ? [deck.GetLastUnitId()] : [],
    };

    public static void PushUnitDialog(
        this DeckSlot slot, BaseDeck deck, GameMode gameMode, bool isEnableBonus, RaidType raidType, int raidId, bool enableBonusDescending)
    {
        // The bonus flag is turned round on the way: isEnableBonus true arrives as IsBonusIgnored
        // false.
        var properties = slot.ToUnitDialogProperties(deck);
        (properties.GameMode, properties.RaidType, properties.RaidId) = (gameMode, raidType, raidId);
        (properties.IsBonusIgnored, properties.EnableBonusUnitDescending) = (!isEnableBonus, enableBonusDescending);
        ViewDirector.Current.Push("TownMemberUnitDialog", properties);
    }
}
