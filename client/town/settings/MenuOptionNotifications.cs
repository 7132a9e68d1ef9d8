using static Thandry.Services.Core.PlayerPrefsKeys;

namespace Pellox.Town.Home;

/// <summary>Which notifications the player wants. Three come from the server, which is told when the settings close.</summary>
public sealed class MenuOptionNotifications : MenuOptionTabBase
{
    public CommonPushButtonGroup receiveWholeSettingGroup = null!;
    public CommonPushButtonGroup equipmentMaxSettingGroup = null!;
    public CommonPushButtonGroup regularRaidSettingGroup = null!;
    public CommonPushButtonGroup midnightSettingGroup = null!;
    public CommonPushButtonGroup elapsedDaySettingGroup = null!;
    public CommonPushButtonGroup guildJoinRequestSettingGroup = null!;
    public CommonPushButtonGroup multiPvpNextWeekEntrySettingGroup = null!;
    public CommonPushButtonGroup multiPvpStartBattleSettingGroup = null!;
    public CommonPushButtonGroup multiPvpArrivalSettingGroup = null!;
    public CommonPushButtonGroup multiPvpSiteEntrySettingGroup = null!;
    public CommonPushButtonGroup backstageGaugeEmptySettingGroup = null!;
    public CommonPushButtonGroup gvgDeclareWarSettingGroup = null!;
    public CommonPushButtonGroup gvgConquerSettingGroup = null!;

    Choice[] Choices => field ??=
    [
        new(receiveWholeSettingGroup, ReceiveAllLocalNotification),
        new(equipmentMaxSettingGroup, ReceiveEquipmentMaxLocalNotification),
        new(regularRaidSettingGroup, ReceiveRegularRaidLocalNotification),
        new(midnightSettingGroup, ReceiveMidnightLocalNotification, PushNotificationType.midnight),
        new(elapsedDaySettingGroup, ReceiveElapsedDayLocalNotification),
        new(guildJoinRequestSettingGroup, ReceiveGuildJoinRequestNotification, PushNotificationType.guild_join_request),
        new(multiPvpNextWeekEntrySettingGroup, ReceiveMultiPvpNextWeekEntryLocalNotification),
        new(multiPvpStartBattleSettingGroup, ReceiveMultiPvpStartBattleLocalNotification),
        new(multiPvpArrivalSettingGroup, ReceiveMultiPvpArrivalLocalNotification),
        new(multiPvpSiteEntrySettingGroup, ReceiveMultiPvpSiteEntryNotification, PushNotificationType.multi_pvp_site_entry),
        new(backstageGaugeEmptySettingGroup, ReceiveBackstageGaugeEmptyLocalNotification),
        new(gvgDeclareWarSettingGroup, ReceiveGvgDeclareWarLocalNotification),
        new(gvgConquerSettingGroup, ReceiveGvgConquerLocalNotification),
    ];

    public override void Initialize()
    {
        foreach (var choice in Choices)
            OnSwitch(choice.Switch, isOn => Store(choice, isOn));
    }

    public override void Refresh()
    {
        foreach (var choice in Choices)
            SetSwitch(choice.Switch, NotificationUserSettings.IsReceiveLocalNotification(choice.Key));
    }

    void Store(Choice choice, bool isOn)
    {
        NotificationUserSettings.SetLocalReceiveOn(choice.Key, isOn);
        if (choice.PushType is { } type)
            EntityRepository.GetOrNull<PushNotificationEntity>()?.Update(type, isOn);
        foreach (var follower in Choices.Where(each => each.Switch != receiveWholeSettingGroup))
            follower.Switch.Node.SetState(States.Grey, !NotificationUserSettings.IsReceiveAll);
    }

    sealed record Choice(CommonPushButtonGroup Switch, string Key, PushNotificationType? PushType = null);
}
