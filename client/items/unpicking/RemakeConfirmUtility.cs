using Korvane.Common;

namespace Korvane.Town.Inventory;

/// <summary>The question before unpicking, and the sheet after it.</summary>
public static class RemakeConfirmUtility
{
    /// <summary>Warns of pieces that the player would miss. Without any, it is none unless it should ask in any case.</summary>
    public static CommonDialogProperties? CheckAndGetRemakeConfirmDialogProperties(
        IReadOnlyCollection<EquipmentEquipment> inventoryEquipments, bool confirmExecution)
    {
        var isOverRank = inventoryEquipments.Any(piece => !piece.IsUnderPlayerRankLevel);
        var messageKey = (isOverRank, inventoryEquipments.Any(EquipmentScoreEvaluater.ExistsEquipableStrongerThan)) switch
        {
            (true, true) => "RemakeTab-ConfirmOverRankAndStrongerMessage",
            (true, false) => "RemakeTab-ConfirmOverRankMessage",
            (false, true) => "RemakeTab-ConfirmStrongerMessage",
            (false, false) => confirmExecution ? "RemakeTab-ConfirmMessage" : null,
        };
        return messageKey is null
            ? null
            : Questions.Of("RemakeConfirm", "RemakeTab-ConfirmTitle", messageKey, "RemakeTab-ConfirmRemakeButton", "reel");
    }

    public static void ShowResult(EquipmentEquipment[] inserted, ItemUpdatedItem[] updatedItems)
    {
        SeType.Remake.Play();
        ViewDirector.Current.Push("CommonGetRewardDialog", new CommonGetRewardDialogProperties
        {
            Contents = inserted.ToCommonItemListContents().With(updatedItems.ToCommonItemListContents()).Contents,
        });
    }
}

public static class EquipmentScoreEvaluater
{
    /// <summary>Whether somebody in the Front of the stage's cast would be better off with this piece.</summary>
    public static bool ExistsEquipableStrongerThan(EquipmentEquipment inventoryEquipment) =>
        EntityRepository.Get<DeckEntity>().ProduceDeck?.GetTeam(TeamType.Front)?.TeamUnits.Any(unit =>
            unit.SubUnit is { } kind && unit.Equipments.Any(slot => slot.IsWeakerThan(inventoryEquipment, kind.Id))) == true;
}
