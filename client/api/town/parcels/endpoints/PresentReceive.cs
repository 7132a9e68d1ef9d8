/*
 * Pairs a request to receive the presents in present_ids with an answer that lists what came of
 * it: items, units, missions and the count that is left. The finishing step reads most of these
 * fields.
 */
namespace Korvane.Network.Apis;

public sealed partial class PresentReceiveRequest : ApiRequest<PresentReceiveRequest, PresentReceiveResponse>
{
    public int[] present_ids = [];
    public int type;

    public override string GetPath => "/api/present/receive";
}

public sealed partial class PresentReceiveResponse : ApiResponse<PresentReceiveRequest, PresentReceiveResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public ItemConvertedItem[] converted_items = [];
    public bool has_expired;
    public int link_skill_condition_unit_count;
    public UnitPlayerEarnProduceSubUnit[] received_earn_produce_sub_units = [];
    public UnitPlayerBreedSubUnit[] received_player_breed_sub_units = [];
    public int[] received_present_ids = [];
    public UnitPlayerSubUnit[] received_sub_units = [];
    public int total_count;
    /// <summary>
    /// Selects the tab from which the finishing step removes the received presents, so it has to
    /// match the numbering of PresentTabType.
    /// </summary>
    public int type;
    public ItemUpdatedItem[] updated_items = [];
}
