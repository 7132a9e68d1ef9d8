/*
 * Queues canned answers for signing in and for initializing the player, both named by the last
 * return point. When the second has been applied, RebuildEquipment fills the equipment entity from
 * the master data and brings the deck up to date.
 */
namespace Korvane.Tutorial;

/// <summary>Gives the client the player of the last return point, from canned answers.</summary>
public sealed class TutorialInitializeTask : WaterfallTask
{
    public TutorialInitializeTask()
    {
        var fileName = TutorialManager.Current.ReturnPoint?.PlayerInitializeFileName ?? "";
        Enqueue(new PlayerSigninRequest().ToTutorialTask(fileName));
        Enqueue(new PlayerInitializeRequest().ToTutorialTask(fileName).OnResponse(_ => RebuildEquipment()));
    }

    static void RebuildEquipment()
    {
        EquipmentEquipment[] pieces =
            [.. MasterDataManager.Current.InitialEquipments.Select(row => row.ToEquipmentEquipment()).OfType<EquipmentEquipment>()];
        // From this step on the first weapon must already be worn. FirstWeaponAmong and FrontUnit
        // read the deck, so this has to run after the initialize answer has reached the entities.
        if (TutorialManager.Current.GetReturnPointStep() >= TutorialStepType.EquipmentEnhanceAdv)
        {
            var weapon = TutorialUtility.FirstWeaponAmong(pieces);
            weapon.player_sub_unit_id = TutorialUtility.FrontUnit.PlayerSubUnitId;
            weapon.equipped_index = TutorialUtility.StartEquipmentIndex;
        }

        var owned = EntityRepository.Get<PlayerEquipmentEntity>();
        // Clearing first keeps a second run from doubling the pieces, and the deck is updated only
        // once they are all there.
        owned.Clear();
        owned.AddEquipments(pieces);
        EntityRepository.Get<DeckEntity>().UpdateEquipments();
        Broker.Default.Publish(new UpdatedUnitMessage());
    }
}
