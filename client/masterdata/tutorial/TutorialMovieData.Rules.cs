/*
 * Lets a tutorial movie row serve as an IMovie with only a path to offer, and links it to its
 * after-signup tutorial.
 */
namespace MasterData;

public sealed partial class TutorialMovieData : IMovie
{
    /// <summary>
    /// A lookup that finds nothing leaves the field null, so the next read searches again.
    /// </summary>
    public TutorialAfterSignupData? TutorialAfterSignup =>
        field ??= TutorialId == 0 ? null : Tables.TutorialAfterSignup.FirstOrDefaultWithErrorLog(TutorialId);

    string IMovie.Path => FilePath;
    string IMovie.Number => "";
    string IMovie.Name => "";
    Vector2? IMovie.AspectRatio => null;
    bool IMovie.IsSettableHome => false;
}
