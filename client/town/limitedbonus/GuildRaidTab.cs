namespace Korvane.Town.LimitedBonus;

/// <summary>The guild raid's boss of the week, with the element and the weapon that do more against it.</summary>
public sealed class GuildRaidTab : TabBase
{
    public Node content = null!;
    public Node goEmpty = null!;
    public AvatarLargeMask avatarLarge = null!;
    public BonusAvatarName avatarName = null!;
    public Text periodText = null!;
    public BonusAdvantageRow elementRow = null!;
    public BonusAdvantageRow weaponRow = null!;

    public override void UpdateTab()
    {
        var schedule = MasterDataManager.Current.GuildRaidSchedule.FirstOrDefault(row => !row.IsOutOfDate);
        var boss = schedule?.GuildRaidBossSchedule?.GuildRaidBoss;
        var avatar = boss?.SubUnit?.FirstAvatar;
        content.SetActive(avatar is not null);
        goEmpty.SetActive(avatar is null);
        if (schedule is null || boss is null || avatar is null)
            return;
        avatarLarge.Setup(boss.SubUnitId);
        avatarName.Setup(avatar);
        periodText.Format(ServerDateTime.MoveToServerTimeZone(schedule.StartAt), ServerDateTime.MoveToServerTimeZone(schedule.EndAt));
        ShowAdvantages(elementRow, weaponRow, boss, schedule);
    }

    public static void ShowAdvantages(
        BonusAdvantageRow elementRow, BonusAdvantageRow weaponRow, GuildRaidBossData boss, GuildRaidScheduleData? schedule)
    {
        var element = LocalizationText.Get($"unit_element_type_{boss.BonusElementType}");
        elementRow.Setup(Marks.Of(boss.BonusElementType), element, boss.BonusElementTypeDamageUpRate);
        weaponRow.Node.SetActive(false);
        if (schedule?.DamageCorrectionSchedule is { } weapon)
            weaponRow.Setup(Marks.Of(weapon.WeaponType), weapon.WeaponType.ToName(), weapon.DamageUpRate);
    }
}
