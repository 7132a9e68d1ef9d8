namespace Pellox.Common.Chat;

/// <summary>Channels, their tabs, and how far the player has read them.</summary>
public static class ChatTypeExtensions
{
    public static string ToSearchKey(this ChatType type) => type.ToString();

    public static bool IsSupportTabType(this ChatType type) =>
        type is ChatType.universal or ChatType.world_group or ChatType.guild or ChatType.all;

    public static ChatTabType ToTabType(this ChatType type) => type switch
    {
        ChatType.universal => ChatTabType.RaidEventUniversal,
        ChatType.world_group => ChatTabType.World,
        ChatType.guild or ChatType.guild_fixed => ChatTabType.Guild,
        ChatType.all => ChatTabType.All,
        _ => DataFault.Report<ChatTabType?>($"ChatTabTypeに対応していない{type}です。") ?? ChatTabType.World,
    };

    /// <summary>The serial number up to which the channel has been read.</summary>
    public static long CurrentSerialNumber(this ChatType type) =>
        EntityRepository.GetOrNull<ChatEntity>()?.GetCurrentSerialNumber(type) ?? Constants.EmptySerialNumber;

    /// <summary>A read mark beyond the newest message means that the server has begun to count anew; it is taken back.</summary>
    public static (bool IsNew, long SerialNumber) CheckNewMessages(this ChatType type, long newest)
    {
        var read = type.CurrentSerialNumber();
        if (newest < read)
            EntityRepository.GetOrNull<ChatEntity>()?.UpdateSerialNumber(newest, type);
        return (newest > read, newest);
    }

    public static void SaveAlreadyReadMessageSerial(this ChatType type, long serialNumber)
    {
        if (serialNumber == type.CurrentSerialNumber())
            return;
        Broker.Default.Publish(new RefreshChatWindow(type.ToTabType(), IsApiRequest: false));
        EntityRepository.Get<ChatEntity>()?.UpdateSerialNumber(serialNumber, type);
    }
}
