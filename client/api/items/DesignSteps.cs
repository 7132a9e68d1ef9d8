namespace Korvane.Network.Apis;

/// <summary>The piece now on offer at the crafting bench, which the player does not own yet.</summary>
public interface IEquipmentDesignResponse
{
    EquipmentEquipment Equipment { get; }
    RemakeEquipmentResultType MakeResultType { get; }
    EquipmentRemakeInfo? RemakeInfo { get; }
}

public partial class EquipmentDesignResponse : IEquipmentDesignResponse
{
    public EquipmentEquipment Equipment => equipment;
    public RemakeEquipmentResultType MakeResultType => (RemakeEquipmentResultType)make_result_type;
    public EquipmentRemakeInfo RemakeInfo => remake_info;

    public override void OnFinishResponse() => achieved_missions.ToInstantMissionEntity();
}

public partial class EquipmentDesignRefreshResponse : IEquipmentDesignResponse
{
    public EquipmentEquipment Equipment => equipment;
    public RemakeEquipmentResultType MakeResultType => (RemakeEquipmentResultType)make_result_type;
    public EquipmentRemakeInfo RemakeInfo => remake_info;

    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity();
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class EquipmentDesignMakeResponse : IEquipmentDesignResponse
{
    public EquipmentEquipment Equipment => equipment;
    public RemakeEquipmentResultType MakeResultType => (RemakeEquipmentResultType)make_result_type;
    public EquipmentRemakeInfo? RemakeInfo => null;

    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity();
        inserted_equipment.AddToEntity();
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class EquipmentDesignMakeByItemResponse
{
    public override void OnFinishResponse()
    {
        equipments.AddToEntity();
        updated_items.ToItemsUpdateEntity();
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class EquipmentSpecialDesignMakeResponse
{
    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity();
        inserted_equipments.AddToEntity();
        achieved_missions.ToInstantMissionEntity();
    }
}
