/*
 * Cuts off all services at one chosen request on the way to the Town and checks that the player is
 * told, then arrives once they are back. The way out differs by route: quitting and starting
 * again, another try, or a stalled download that goes on by itself.
 */
using Korvane.Services;
using Pellox.Common;

namespace Korvane.Tests;

public sealed class UnpluggingTests : SessionTest
{
    /// <summary>The services go away at one request of the road to the Town, and come back once the player has been told.</summary>
    [Theory]
    [InlineData("/pass/", "@quit.button")]
    [InlineData("/das/access_token", "@quit.button")]
    [InlineData("/dlc_version", "@quit.button")]
    [InlineData("/indexes/", "@stalled.title")]
    [InlineData("/scrambles/", "@stalled.title")]
    [InlineData("/bundles/", "@stalled.title")]
    [InlineData("/world_list", "@dialog_button_retry")]
    [InlineData("/signin", "@dialog_button_retry")]
    [InlineData("/global_menu/", "@dialog_button_retry")]
    public void PlayerIsToldAndGetsThereInTheEnd(string route, string wayOut)
    {
        var unplugged = 0;
        Game.Services.Requested += path =>
        {
            // The exchange lets only the first matching request pull the plug; otherwise the
            // second attempt would be cut off too.
            if (path.Contains(route) && Interlocked.Exchange(ref unplugged, 1) == 0)
                Game.Services.Faults.Add("*=refused");
        };
        Game.Start();
        // Some routes fail before the title, others only after signing in, so both ends are
        // awaited.
        Game.WaitFor(() => Game.Shows(wayOut) || Game.IsAtTitle);
        if (!Game.Shows(wayOut))
            Game.SignIn(Preset.New);
        Game.WaitFor(() => Game.Shows(wayOut));

        // The services must be back before the button is pressed, or the retry would fail again.
        Game.Services.Faults.Clear();
        Headless.Run(1);
        if (wayOut != "@stalled.title")
            Game.Press(Game.Find(wayOut));
        Assert.Equal(wayOut == "@quit.button", Application.IsQuitRequested);
        if (Application.IsQuitRequested)
            Game.Start();
        if (PlayerInitializeTask.HasProcess)
            Game.WaitForTown();
        else
            Game.GoToTown(Preset.New);
        Assert.All(Game.TakeProblems(), problem => Assert.Contains("Session Failed", problem));
    }
}
