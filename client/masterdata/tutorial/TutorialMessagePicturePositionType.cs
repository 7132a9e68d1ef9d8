/*
 * Places a message's picture. No member is 0, so an unset value differs from Center.
 */
namespace MasterData;

public enum TutorialMessagePicturePositionType
{
    Center = 1,
    Right = 2,
    Left = 3,
}
