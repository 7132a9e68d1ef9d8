/*
 * Sends the chosen sub units by id as the deck assignment. The response declares no fields of its
 * own, so it returns no deck to read back.
 */
namespace Korvane.Network.Apis;

public sealed partial class EarnProduceDeckAssignmentRequest
    : ApiRequest<EarnProduceDeckAssignmentRequest, EarnProduceDeckAssignmentResponse>
{
    public int[] player_sub_unit_ids = [];

    public override string GetPath => "/api/earn/produce/deck_assignment";
}

public sealed partial class EarnProduceDeckAssignmentResponse
    : ApiResponse<EarnProduceDeckAssignmentRequest, EarnProduceDeckAssignmentResponse>;
