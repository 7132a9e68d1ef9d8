/*
 * Gives items to one party member, sending both the current items and those presented. The
 * response reports the points around the gift, converted and updated items, and achieved missions.
 */
namespace Korvane.Network.Apis;

public sealed partial class PresentPartyPresentRequest : ApiRequest<PresentPartyPresentRequest, PresentPartyPresentResponse>
{
    public ItemEntity[] current_items = [];
    public ItemEntity[] present_items = [];
    public int target_member_id;

    public override string GetPath => "/api/present_party/present";
}

public sealed partial class PresentPartyPresentResponse : ApiResponse<PresentPartyPresentRequest, PresentPartyPresentResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    /// <summary>
    /// A total, not a gain: 10 before and 15 after means 5 were added.
    /// </summary>
    public int after_point;
    public int before_point;
    public ItemConvertedItem[] converted_items = [];
    public int target_member_id;
    public ItemUpdatedItem[] updated_items = [];
}
