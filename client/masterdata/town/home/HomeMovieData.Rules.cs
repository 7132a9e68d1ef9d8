/*
 * Adapts a movie row to IMovie, answering with constants what the table does not hold.
 */
namespace MasterData;

public sealed partial class HomeMovieData : IMovie
{
    public bool IsValid => ServerDateTime.IsValidWith(StartAt, EndAt);

    /// <summary>
    /// Built anew on each read and never null, though the type allows it.
    /// </summary>
    public Vector2? AspectRatio => new(AspectWidth, AspectHeight);

    string IMovie.Number => "";
    bool IMovie.IsPreInstall => false;
    bool IMovie.IsSettableHome => false;
}
