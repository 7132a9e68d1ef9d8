/*
 * Lets downloadable movie rows serve as IMovie, with the default aspect ratio.
 */
namespace MasterData;

public sealed partial class MovieData : IMovie
{
    public bool IsValid => ServerDateTime.IsValidStartAt(StartAt);

    bool IMovie.IsPreInstall => false;
    Vector2? IMovie.AspectRatio => null;
}
