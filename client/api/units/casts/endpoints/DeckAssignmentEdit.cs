/*
 * Sends mode-to-deck assignments for saving. The response has no fields, so it gives the caller no
 * assignments to store.
 */
namespace Korvane.Network.Apis;

public sealed partial class DeckAssignmentEditRequest : ApiRequest<DeckAssignmentEditRequest, DeckAssignmentEditResponse>
{
    public DeckAssignmentDeck[] update_assignment_decks = [];

    public override string GetPath => "/api/deck/assignment/edit";
}

public sealed partial class DeckAssignmentEditResponse : ApiResponse<DeckAssignmentEditRequest, DeckAssignmentEditResponse>;
