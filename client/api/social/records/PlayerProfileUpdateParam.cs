/*
 * Stores one profile change; the initial type of 0 matches no ProfileUpdateType member.
 */
namespace Korvane.Network.Apis;

public sealed partial class PlayerProfileUpdateParam
{
    public int type;
    public string value = "";
}
