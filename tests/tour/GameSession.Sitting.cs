using Pellox.AppConfigurations;

namespace Korvane.Tour;

// Many stops in one running game.
public sealed partial class GameSession
{
    (DateTimeOffset Time, IReadOnlyList<string> Settings)? beginning;

    /// <summary>Starts the client for good: from now on <see cref="Start"/> only leads back to the title, so what leaks stays.</summary>
    public void BeginSitting()
    {
        GoToTitle();
        beginning = (Services.Clock.Now, Settings.Keys);
    }

    /// <summary>Between the stops of a sitting: the services and the settings forget the player, and what a stop has arranged.</summary>
    public void StartOver()
    {
        var (time, settings) = beginning ?? throw new InvalidOperationException("No sitting has begun.");
        Services.Faults.Clear();
        Services.Content.Version = null;
        Headless.RunUntil(() => !IsBusy, seconds: 5);
        Services.Clock.Now = time;
        (Services.Game.Preset, Services.Game.PresetKnowsTips, Services.HasQuickFestival) = (null, true, false);
        Services.Game.StartOver();
        foreach (var key in Settings.Keys.Except(settings))
            Settings.DeleteKey(key);
        BuiltContent.Speak(Language);
        (IsStarted, PlaysShows, MeetsGuests) = (false, false, false);
        TakeProblems();
    }

    void Reboot()
    {
        WaitFor(() => !ComponentLocator.Get<SceneTransition>().IsLoading, "the end of a change of scene");
        Application.SetPaused(false);
        (IsStarted, Deployment.HasPresetPlayer) = (true, Services.Game.Preset is not null);
        BootstrapDirector.ResetApplication();
        Headless.Step();
    }
}
