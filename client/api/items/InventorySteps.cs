namespace Korvane.Network.Apis;

public partial class EquipmentChangeLockResponse
{
    public override void OnFinishResponse() => EntityRepository.Get<PlayerEquipmentEntity>()?.UpdateLock(player_equipment_id, is_lock);
}

public partial class EquipmentCountResponse
{
    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity();
        EntityRepository.Get<PlayerEquipmentEntity>()?.UpdateMaxCount(max_equipment_count, add_equipment_count);
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class EquipmentFragmentChangeResponse
{
    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity().ShowAsToast();
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class EquipmentFragmentCompositionResponse
{
    public override void OnFinishResponse()
    {
        inserted_equipment.AddToEntity();
        updated_items.ToItemsUpdateEntity();
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class EquipmentFragmentPaybackResponse
{
    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity();
        deleted_player_equipment_ids.RemoveEquipmentsFromEntity();
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class EquipmentRemakeGradeTypesResponse
{
    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity();
        deleted_player_equipment_ids.RemoveEquipmentsFromEntity();
        inserted_equipments.AddToEntity();
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class EquipmentRemakePlayerEquipmentIdsResponse
{
    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity();
        deleted_player_equipment_ids.RemoveEquipmentsFromEntity();
        inserted_equipments.AddToEntity();
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class EquipmentSaleGradeTypesResponse
{
    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity().ShowAsToast();
        deleted_player_equipment_ids.RemoveEquipmentsFromEntity();
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class EquipmentSalePlayerEquipmentIdsResponse
{
    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity().ShowAsToast();
        deleted_player_equipment_ids.RemoveEquipmentsFromEntity();
        achieved_missions.ToInstantMissionEntity();
    }
}
