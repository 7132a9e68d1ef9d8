/*
 * Resolves PictureId to its picture row, and skips the lookup for 0 so that a message without a
 * picture logs no error.
 */
namespace MasterData;

public sealed partial class TutorialMessageData
{
    public bool HasPicture => PictureId != 0;

    public TutorialMessagePictureData? Picture =>
        field ??= HasPicture ? Tables.TutorialMessagePicture.FirstOrDefaultWithErrorLog(PictureId) : null;
}
