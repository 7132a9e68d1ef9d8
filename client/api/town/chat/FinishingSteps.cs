/*
 * Carries chat and block responses into the stored entities once they finish. The check for new
 * messages creates the chat entity if needed; the other chat responses only update an existing
 * one. Fetched messages go through UpdateMessages, while the messages returned by posts and
 * invitations are added as posted.
 */
namespace Korvane.Network.Apis;

public partial class ChatCheckNewMessageResponse
{
    public override void OnFinishResponse()
    {
        // Registers an entity first, so the update below has one to work on even on the first
        // check.
        if (EntityRepository.GetOrNull<ChatEntity>() is null)
            EntityRepository.Set(new ChatEntity());
        EntityRepository.Get<ChatEntity>().UpdateCheckNewMessages(new_message_info_list);
    }
}

public partial class ChatGetMessageResponse
{
    public ChatType ChatType => (ChatType)chat_type;

    /// <summary>
    /// Without a chat entity the fetched messages are not stored, though they remain readable on
    /// the response.
    /// </summary>
    public override void OnFinishResponse() => EntityRepository.Get<ChatEntity>()?.UpdateMessages(ChatType, messages);
}

public partial class ChatPostMessageResponse
{
    public ChatType ChatType => (ChatType)chat_type;

    public override void OnFinishResponse() => EntityRepository.Get<ChatEntity>()?.AddNewMessages(ChatType, messages, isPosted: true);
}

public partial class ChatInviteGameEventRoomResponse
{
    public ChatType ChatType => (ChatType)chat_type;

    public override void OnFinishResponse() => EntityRepository.Get<ChatEntity>()?.AddNewMessages(ChatType, messages, isPosted: true);
}

public partial class ChatInviteGuildResponse
{
    public ChatType ChatType => (ChatType)chat_type;

    public override void OnFinishResponse()
    {
        // Records today's invitation apart from the messages: if one entity is missing, the other
        // is still updated.
        EntityRepository.Get<GuildEntity>()?.IsTodayAlreadyChatInvited = true;
        EntityRepository.Get<ChatEntity>()?.AddNewMessages(ChatType, messages, isPosted: true);
    }
}

public partial class FriendBlockResponse
{
    /// <summary>
    /// Takes id and world from the response, not from the request, and needs both to name the
    /// player.
    /// </summary>
    public override void OnFinishResponse() =>
        EntityRepository.Get<PlayerEntity>()?.AddBlockPlayer(target_player_id, target_player_world_id);
}

public partial class FriendUnblockResponse
{
    public override void OnFinishResponse() =>
        EntityRepository.Get<PlayerEntity>()?.UnblockPlayer(target_player_id, target_player_world_id);
}
