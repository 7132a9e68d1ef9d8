/*
 * Keeps a block flag with its update time as text.
 */
namespace Korvane.Network.Apis;

public sealed partial class FriendStatus
{
    public string block_updated_at = "";
    public bool is_block;
}
