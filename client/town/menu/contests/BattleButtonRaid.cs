/*
 * Leads to the top screen of the events, and marks a badge and a guest on the bill. The badge
 * comes from the stored events, the guest from the server's answer. ReplaceByEventTop is also the
 * way in for other menu parts that send the player to a certain boss.
 */
namespace Korvane.Common.GlobalMenu;

public sealed class BattleButtonRaid : BattleButton
{
    const string ViewName = "TownGameEventTop";

    /// <summary>Says that a Deep-Sea Guest is in the harbour.</summary>
    public Node guestNote = null!;

    static GameEventEntity? Events => EntityRepository.GetOrNull<GameEventEntity>();

    /// <summary>The events stand on the stack only once.</summary>
    public static void ReplaceByEventTop(GameEventTopProperties properties)
    {
        // Looks through the whole stack, not just its top, so a screen that lies under others is
        // found too.
        if (ViewDirector.Current.Views.Any(view => view.Name == ViewName))
            ViewDirector.Current.Replace(0, ViewName, properties);
        else
            ViewDirector.Current.Replace(ViewName, properties);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        On<UpdateGameEventPresentChanceMessage>(message =>
        {
            // The new expiry is written into the held answer before the redraw. Before the first
            // answer there is nothing to write to, and the bill is just redrawn.
            Answer?.game_event.UpdatePresentChanceExpireAt(message.GameEvent.present_chance.ExpireAt);
            Refresh();
        });
    }

    protected override void Show()
    {
        commonBadge.SetActive(Events?.IsBadge() == true);
        guestNote.SetActive(Answer is { game_event.open_raid_boss_ids.Length: > 0 });
    }

    protected override void OnClick()
    {
        if (IsAlreadyAt(ViewName))
            return;
        // Reached when the player really goes there; a click that merely closes the list leaves
        // the badge as it is.
        Events?.UnsetLiveBadgeActiveForReset();
        ReplaceByEventTop(new GameEventTopProperties());
    }
}
