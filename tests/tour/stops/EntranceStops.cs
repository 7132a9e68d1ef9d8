/*
 * Shows a performer's entrance, from collecting the stubs in the parcels to the end of the
 * animation, also with a full troupe and with different frames. CollectTheStubs opens the entrance
 * and returns its animation, whose timeline the stops read to time their pictures. Skip brings
 * that same animation to its end.
 */
using Korvane.Common;
using Korvane.Network.Entities;
using Korvane.Town.Present;
using Thandry.Services.Network;

namespace Korvane.Tour;

static class EntranceStops
{
    const int Presto = 140;

    /// <summary>
    /// Tells from the client's own entity whether the performer has been opened, which is separate
    /// from the animation having finished.
    /// </summary>
    static bool HasJoined => EntityRepository.Get<PlayerSubUnitFragmentEntity>().IsEverOpenedSubUnit(Presto);

    [Stop]
    public static void CommonOpenUnitAvatar(GameSession game)
    {
        game.GoToTown();
        var entrance = CollectTheStubs(game);
        game.WaitFor(() => entrance.timeline.State == PlayState.Paused, "the knock");
        game.Picture("stubs");
        game.Press(game.Find("nextButton"));
        // The times must rise, because each wait is for at least that time on one running clock:
        // with 3.6 before 2.65, the second wait would pass at once and picture a later moment.
        foreach (var (time, name) in new[] { (2.2, "door"), (2.65, "opening"), (3.6, "silhouette"), (4.85, "step") })
        {
            game.WaitFor(() => entrance.timeline.Time >= time);
            game.Picture(name);
        }
        game.WaitFor(() => entrance.IsCompleted && HasJoined, "Presto to join");
        Headless.Run(2);
        game.Picture();
        game.Click("closeButton");
        game.WaitFor(() => game.TopViewName == "CommonItemReceivedDialog", "what was received");
    }

    [Stop]
    public static void CommonUnitPossessionExceeded(GameSession game)
    {
        game.GoToTown();
        game.Services.Game.EditPlayer(ledger =>
        {
            // Fills the troupe with copies of another unit until no place is left, so that the
            // stubs' performer cannot join. The restart below makes the game load this.
            while (!ledger.Player.IsTroupeFull)
                ledger.Player.Welcome(101, ledger.Now);
        });
        game.Start();
        game.GoToTown();
        var entrance = CollectTheStubs(game);
        Skip(game, entrance);
        game.WaitFor(() => game.TopViewName == "CommonUnitPossessionExceeded", "the full troupe");
        game.Settle();
        game.Picture();
        game.Click("@full.more");
        game.Picture("room");
        game.Click("buy");
        // Skip left the animation completed, so its being incomplete again shows that the entrance
        // has started anew once room was bought.
        game.WaitFor(() => HasJoined && !entrance.IsCompleted, "Presto to enter again");
        Skip(game, entrance);
        game.Back();
    }

    [Stop]
    public static void EntrancesOfEveryFrame(GameSession game)
    {
        SpendingStops.OpenGallery(game);
        foreach (var frame in new[] { "r", "ssr", "ur" })
        {
            game.Click($"@devsheets.{frame}");
            var entrance = game.Layer<CommonOpenUnitAvatarViewLayer>().avatarAnimation;
            // The same moment that the first stop pictures as the silhouette.
            game.WaitFor(() => entrance.timeline.Time > 3.6);
            game.Picture($"{frame}-silhouette");
            Skip(game, entrance);
            game.Click("nextButton");
            Skip(game, entrance);
            game.Picture(frame);
            game.Back();
        }
    }

    static OpenUnitAvatarAnimation CollectTheStubs(GameSession game)
    {
        game.Click("@menu.parcels");
        game.Click("@parcels.important");
        // Takes the last button in the first visible cell whose text names this performer's stubs;
        // First throws if there is no such parcel.
        game.Click(Scenes.FindAll<PresentCell>().First(IsOfStubs).Node.GetAllBelow<CommonPushButton>().Last());
        game.WaitFor(() => game.TopViewName == OpenUnitAvatar.ViewName, "the entrance");
        game.Settle();
        return game.Layer<CommonOpenUnitAvatarViewLayer>().avatarAnimation;

        static bool IsOfStubs(PresentCell cell) => cell.Node.ActiveInHierarchy
            && cell.Node.GetAllBelow<Text>().Any(text => text.Value.Contains(ItemType.sub_unit_fragment.ToName(Presto)));
    }

    static void Skip(GameSession game, OpenUnitAvatarAnimation entrance)
    {
        game.Settle();
        // Goes back at most three times and stops as soon as the entrance is completed, so that no
        // press is spent on the view that comes after it.
        for (var stage = 0; stage < 3 && !entrance.IsCompleted; stage++)
            game.Back();
        game.WaitFor(() => entrance.IsCompleted, "the end of the entrance");
    }
}
