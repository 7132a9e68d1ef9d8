/*
 * Builds the offer buttons from the current data, at the start and again after any of four update
 * messages. Refresh makes one copy of a prototype for each entry and sets it up, then lines up the
 * campaigns by their end. The hot deals come from an entity of their own and are lined up
 * afterwards in the order they have there.
 */
namespace Korvane.Common.GlobalMenu;

/// <summary>The offers down the left edge: campaigns by their end, then the Lucky Finds.</summary>
public sealed class SometimesLeftButtons : MenuComponent
{
    [Below, Prototype] public MissionPassButton missionPassButton = null!;
    [Below, Prototype] public DailyChargeBonusButton dailyChargeBonusButton = null!;
    [Below, Prototype] public DailyChargeBonusExButton dailyChargeBonusExButton = null!;
    [Below, Prototype] public HotdealButton hotdeal = null!;

    protected override void OnCreated()
    {
        On<UpdateOpenedCampaignMissionMessage>(Refresh);
        On<UpdateDailyChargeBonusBadgeMessage>(Refresh);
        On<UpdateDailyChargeBonusExBadgeMessage>(Refresh);
        On<UpdateHotdealEntityMessage>(Refresh);
    }

    protected override void OnStart() => Refresh();

    void Refresh()
    {
        if (Home is not { } home)
            return;
        SometimesLeftButtonBase[] campaigns =
        [
            .. missionPassButton.CopyFor(home.MissionPassCampaignBadgeList, (button, pass) => button.Setup(pass)),
            .. dailyChargeBonusButton.CopyFor(home.DailyChargeBonusList, (button, bonus) => button.Setup(bonus)),
            .. dailyChargeBonusExButton.CopyFor(home.DailyChargeBonusExList, (button, bonus) => button.Setup(bonus)),
        ];
        // Reads the EndAt that Setup has left on each button, so the copies must be set up before
        // the sort. Equal ends keep the order of the array.
        campaigns.OrderBy(button => button.EndAt).LineUp();
        hotdeal.CopyFor(EntityRepository.GetOrNull<HotdealEntity>()?.Hotdeals ?? [], (button, deal) => button.Setup(deal)).LineUp();
    }
}
