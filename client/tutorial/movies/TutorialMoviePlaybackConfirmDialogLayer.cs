/*
 * Stores the player's choice in the settings, where Answer makes it available to other code.
 */
namespace Korvane.Tutorial;

public enum MovieSkipState { None = 0, Skip = 1, Play = 2 }

/// <summary>Asks whether the tutorial's movies are wanted, and remembers the answer.</summary>
public sealed class TutorialMoviePlaybackConfirmDialogLayer : ViewLayer
{
    public CommonUniqueDialog dialog = null!;

    public static MovieSkipState Answer
    {
        get => (MovieSkipState)Settings.GetInt(PlayerPrefsKeys.CanSkipAllTutorialMovies);
        private set => Settings.SetInt(PlayerPrefsKeys.CanSkipAllTutorialMovies, (int)value);
    }

    protected override void OnLayerAppearOnce()
    {
        dialog.IsDisableBgButton = true;
        dialog.OnClickButton.AddListener(type =>
        {
            // Only the back button means skip; any other button counts as play. The answer is
            // stored before closing starts, so it is already there when OnClosed closes the view.
            Answer = type == ButtonType.Back ? MovieSkipState.Skip : MovieSkipState.Play;
            dialog.Close();
        });
        dialog.OnClosed.AddListener(() => CloseView());
        dialog.Open();
    }
}
