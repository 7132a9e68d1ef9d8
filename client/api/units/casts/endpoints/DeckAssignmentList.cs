/*
 * Fetches the mode-to-deck assignments; finishing the response replaces the stored
 * DeckAssignmentEntity with one built from them.
 */
namespace Korvane.Network.Apis;

public sealed partial class DeckAssignmentListRequest : ApiRequest<DeckAssignmentListRequest, DeckAssignmentListResponse>
{
    public override string GetPath => "/api/deck/assignment/list";
}

public sealed partial class DeckAssignmentListResponse : ApiResponse<DeckAssignmentListRequest, DeckAssignmentListResponse>
{
    public DeckAssignmentDeck[] assignment_decks = [];
}
