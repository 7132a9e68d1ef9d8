namespace Korvane.Network.Apis;

public partial class EquipmentEnhanceResponse
{
    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity();
        equipment.UpdateEntity(this);
        updated_sub_unit.UpdateWithParameterBox();
        Broker.Default.Publish(new UpdatedUnitMessage(IsAfterResponseUnitList: false));
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class EquipmentEvolutionResponse
{
    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity();
        equipment.UpdateEntity(this);
        updated_sub_unit.UpdateWithParameterBox();
        Broker.Default.Publish(new UpdatedUnitMessage(IsAfterResponseUnitList: false));
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class EquipmentCustomizeResponse
{
    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity();
        equipment.UpdateEntity(this);
        updated_sub_unit.ToUpdateEntity();
        Broker.Default.Publish(new UpdatedUnitMessage(IsAfterResponseUnitList: false));
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class EquipmentAuraAbsorptionResponse
{
    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity().ShowAsToast();
        deleted_player_equipment_ids.RemoveEquipmentsFromEntity();
        updated_equipments.UpdateEntity(this);
        updated_sub_unit.UpdateWithParameterBox();
        Broker.Default.Publish(new UpdatedUnitMessage(IsAfterResponseUnitList: false));
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class EquipmentAuraUnionResponse
{
    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity();
        updated_equipments.UpdateEntity(this);
        updated_sub_unit.UpdateWithParameterBox();
        Broker.Default.Publish(new UpdatedUnitMessage(IsAfterResponseUnitList: false));
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class EquipmentInheritanceResponse
{
    public bool IsSourceEmpty => source_updated_equipment.player_equipment_id == EquipmentConstants.EmptyEquipmentPlayerId;
    public bool IsDestEmpty => dest_updated_equipment.player_equipment_id == EquipmentConstants.EmptyEquipmentPlayerId;

    public override void OnFinishResponse()
    {
        dest_updated_equipment.UpdateEntity(this);
        source_updated_equipment.UpdateEntity(this);
        updated_sub_unit.UpdateWithParameterBox();
        Broker.Default.Publish(new UpdatedUnitMessage(IsAfterResponseUnitList: false));
        achieved_missions.ToInstantMissionEntity();
    }
}
