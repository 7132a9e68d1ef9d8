/*
 * Opens and closes on messages, fetches a fresh answer at each opening and hands it to every bill.
 * If a raid boss is due, its encounter is then played, and that can lead on to the boss's screen.
 */
using Korvane.Town.Live.GameEvent;
using Korvane.Tutorial.Sequences;

namespace Korvane.Common.GlobalMenu;

/// <summary>Behind the Contests door: a bill for each contest. Every opening asks the server how they stand.</summary>
public sealed class BattleList : MenuList
{
    [Below] public List<BattleButton> bills = [];
    public CommonPushButton bonusButton = null!;
    public RaidBossEncount raidBossEncount = null!;

    protected override void OnCreated()
    {
        base.OnCreated();
        Opens(bonusButton, "TownLimitedBonus");
        On<OpenBattleListMessage>(message => SetOpen(message.IsOpen));
        // Opening the other list closes this one. When the other closes, this one keeps its state:
        // if it was shut, IsCurrentOpen is false and it stays shut.
        On<OpenPreparationListMessage>(message => SetOpen(IsCurrentOpen && !message.IsOpen));
    }

    protected override void OnOpened() => this.Send(new BattleListRequest(), answer =>
    {
        bills.ForEach(bill => bill.Setup(answer));
        var isGuided = ComponentLocator.GetOrNull<TutorialSequenceManager>() is { IsPlaying: true };
        // The answer may arrive after the list was closed, hence the check. A running tutorial is
        // not interrupted either.
        if (IsCurrentOpen && !isGuided && RaidBossEncount.DueIn(answer.game_event) is { } boss)
            raidBossEncount.StartAnimation(boss, () => GoToGuest(boss.Id));
    });

    protected override void OnClickClose()
    {
        // The first click ends the encounter and leaves the list open; the next one closes it.
        if (raidBossEncount.IsPlaying)
        {
            raidBossEncount.Close();
            return;
        }
        Publish(new OpenBattleListMessage(IsOpen: false));
        RestoreMenu();
    }

    static void GoToGuest(int raidBossId)
    {
        Publish(new OpenBattleListMessage(IsOpen: false));
        BattleButtonRaid.ReplaceByEventTop(GameEventTopProperties.OfRaidBoss(raidBossId));
    }
}
