/*
 * Places the message itself. Center is 3 here but 1 in TutorialMessagePicturePositionType, so the
 * two cannot be cast into each other.
 */
namespace MasterData;

public enum TutorialMessagePositionType
{
    Bottom = 1,
    Top = 2,
    Center = 3,
}
