/*
 * Disassembles several units in one call, with a confirmation flag beside their ids. The answer
 * lists items and the ids of removed equipment, not units.
 */
namespace Korvane.Network.Apis;

public sealed partial class UnitDisassembleRequest : ApiRequest<UnitDisassembleRequest, UnitDisassembleResponse>
{
    public bool is_confirmed;
    public int[] player_sub_unit_ids = [];

    public override string GetPath => "/api/unit/disassemble";
}

public sealed partial class UnitDisassembleResponse : ApiResponse<UnitDisassembleRequest, UnitDisassembleResponse>
{
    public ItemConvertedItem[] converted_items = [];
    public int[] removed_player_equipment_ids = [];
    public ItemUpdatedItem[] updated_items = [];
}
