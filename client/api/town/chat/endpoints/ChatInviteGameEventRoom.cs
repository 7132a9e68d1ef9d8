/*
 * Posts an invitation to a raid room, giving the room's id and key along with the text. The
 * messages in the response are added to the chat entity as posted.
 */
namespace Korvane.Network.Apis;

public sealed partial class ChatInviteGameEventRoomRequest : ApiRequest<ChatInviteGameEventRoomRequest, ChatInviteGameEventRoomResponse>
{
    public int chat_type;
    public long current_serial_number;
    public string message = "";
    public int raid_type;
    public long room_id;
    public int room_key;

    public override string GetPath => "/api/chat/invite_game_event_room";
}

public sealed partial class ChatInviteGameEventRoomResponse : ApiResponse<ChatInviteGameEventRoomRequest, ChatInviteGameEventRoomResponse>
{
    public int chat_type;
    public ChatMessage[] messages = [];
}
