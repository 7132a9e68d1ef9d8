/*
 * Plays the one movie whose path comes in its properties, then closes its view when the movie
 * ends, fails or is skipped.
 */
namespace Korvane.Tutorial;

public sealed class TutorialMoviePlayerProperties : Properties
{
    public string? MovieRealPath { get => Get<string>("KeyMovieRealPath"); set => Set("KeyMovieRealPath", value); }
}

public sealed class TutorialMoviePlayerLayer : TutorialBaseMoviePlayerLayer<TutorialMoviePlayerProperties>
{
    protected override void OnLayerAppearOnce() => PlayMovie(Properties.MovieRealPath ?? "");

    protected override void OnSkip() => CloseViewWhenOnTop();
}
